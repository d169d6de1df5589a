import { useState } from 'react';
import { View } from 'react-native';
import { CardPressArea } from '@/insurance/shared/CardPressArea';
import { SheetHeader } from '@/insurance/speedy/SheetHeader';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { KZCalendar, KZCard, KZInputField } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { getLanguage, getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { QVNFullScreenModal } from '@/shared/modals/QVNFullScreenModal';

interface SpeedyCoverageDateFieldProps {
  label?: string;
  selectedDate: Date;
  onDateChange: (date: Date) => void;
  minDate?: Date;
  maxDate?: Date;
}

/** From when on a customer without a booking is insured. */
export function SpeedyCoverageDateField({
  label,
  selectedDate,
  onDateChange,
  minDate,
  maxDate,
}: SpeedyCoverageDateFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);
  const close = () => setIsOpen(false);
  return (
    <KZCard>
      <CardPressArea onPress={open} hasButtons>
        <KZInputField
          label={label}
          value={dateUtils.formatDate(selectedDate, 'dd MMMM yyyy')}
          editable={false}
          pointerEvents="none"
          buttonInsetType="BUTTON_ICON"
          buttonInsetProps={{ Icon: CalendarIcon, accessibilityLabel: label, onPress: open }}
        />
      </CardPressArea>
      <QVNFullScreenModal
        isVisible={isOpen}
        animationIn="slideInDown"
        animationOut="slideOutUp"
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={close}
      >
        <View>
          <SheetHeader isBlue title={label} onClose={close} />
          <KZCalendar
            date={selectedDate}
            minDate={minDate}
            maxDate={maxDate}
            locale={getLanguage()}
            todayLabel={getText('ins_speedy_calendar_today_label')}
            onChange={(date: Date) => {
              onDateChange(date);
              close();
            }}
          />
        </View>
      </QVNFullScreenModal>
    </KZCard>
  );
}
