import type { StyleProp, ViewStyle } from 'react-native';
import { getText } from '@/localisation/i18nFacade';
import { useOnce } from '@/shared/navigation/useOnce';
import { WebPage } from '@/shared/web/WebPage';
import { generateSeatPickerHtml, type SeatChartInputs } from './generateSeatPickerHtml';

interface SeatChartWebViewProps extends SeatChartInputs {
  /** Called with each text that the chart's page posts. */
  handleMessage: (text: string) => void;
  handleError: () => void;
  /** The chart loads anew, and picks other seats. */
  handleRenewal: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The seats of an event, to pick from. It keeps the event that it is first drawn with. */
export function SeatChartWebView({
  handleMessage,
  handleError,
  handleRenewal,
  style,
  ...inputs
}: SeatChartWebViewProps) {
  const html = useOnce(() => generateSeatPickerHtml(inputs));
  return (
    <WebPage
      title={getText('event_seat_picker_page_title')}
      html={html}
      onMessage={handleMessage}
      onError={handleError}
      onRenew={handleRenewal}
      // The page around it says both.
      loading={null}
      renderError={() => <></>}
      style={style}
    />
  );
}
