import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useShake } from '@/kits/common/motion/useShake';
import { ZNKCardView, ZNKCheckbox, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { ClaimFormPage } from './claimFormRecords';

export interface ClaimFormTncHandle {
  /** Whether the customer agrees. Otherwise the card says that it matters. */
  validate: () => boolean;
}

interface ClaimFormTncProps {
  page: ClaimFormPage;
  ref: Ref<ClaimFormTncHandle>;
}

/** The terms that a claim is made under. */
export function ClaimFormTnc({ page, ref }: ClaimFormTncProps) {
  const { tncTitle, tncDescription, tncLink } = page;
  const [isTicked, setIsTicked] = useState(false);
  const [isError, setIsError] = useState(false);
  const { shake, shakeStyle } = useShake();

  useImperativeHandle(
    ref,
    () => ({
      validate() {
        if (!isTicked) {
          shake();
          setIsError(true);
          tellAtBottom(getText('ins_claim_form_error_tnc'));
        }
        return isTicked;
      },
    }),
    [isTicked, shake],
  );

  return (
    <View style={styles.terms}>
      <ZNKText variant="title-3" accessibilityRole="header">
        {getText('ins_claim_form_tnc')}
      </ZNKText>
      <Animated.View style={shakeStyle}>
        <ZNKCardView style={[styles.card, isError && styles.error]}>
          <ZNKCheckbox
            value={isTicked}
            label={tncTitle}
            error={isError}
            onChange={(value) => {
              setIsTicked(value);
              setIsError(false);
            }}
            style={styles.checkbox}
          />
          <ZNKText variant="ui-small" ink="secondary" style={styles.indented}>
            {tncDescription}
          </ZNKText>
          {tncLink ? (
            <ZNKTouchableWrapper
              accessibilityRole="link"
              hitSlop={spacing.xs}
              onPress={() => openDocInAppBrowser(tncLink)}
            >
              <View style={[styles.linkArea, styles.indented]}>
                <ZNKText variant="ui-small" style={styles.link}>
                  {getText('ins_claim_form_tnc_info_button')}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          ) : null}
        </ZNKCardView>
      </Animated.View>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  terms: { gap: spacing.s },
  card: { gap: spacing.xs, padding: spacing.m },
  error: { borderWidth: border.width.thin, borderColor: color.uiRedDark },
  checkbox: { padding: 0 },
  /** In line with the text of the box. */
  indented: { marginLeft: 24 + spacing.s },
  linkArea: { alignSelf: 'flex-start' },
  link: { ...typography.weightMedium, color: color.brandKarvelBlue },
});
