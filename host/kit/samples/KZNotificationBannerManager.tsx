/*
 * Offers one button per set of banner options, and pressing it hands that set to the manager's
 * static `show`. The buttons sit inside the banner provider, which wraps the whole page. Actions
 * inside a banner write to local state, and the text under the buttons shows the result.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import {
  KZButton,
  KZNotificationBannerManager,
  KZNotificationBannerProvider,
  KZText,
} from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Derived from the first parameter of `show`, so the option sets below stop compiling if that
 * signature changes.
 */
type Options = Parameters<typeof KZNotificationBannerManager.show>[0];

export default function NotificationBannerSamples() {
  const { word, title, paragraph } = sampleTexts();
  const [pressed, setPressed] = useState('');
  // The spread copy in the two-action banner replaces only the label, so both actions write the
  // same word.
  const action = { label: word, onAction: () => setPressed(word) };
  // Each key serves both as the visible label and as the React key, so it has to be unique.
  const banners: Record<string, Options> = {
    'a title and a message': { title, message: paragraph },
    'two actions and a close button that counts down': {
      type: 'GREEN',
      title,
      message: paragraph,
      ctaLabel: [action, { ...action, label: title }],
      withCloseButton: true,
      duration: 6,
    },
    'an icon, fading at the bottom': {
      type: 'RED',
      title,
      message: paragraph,
      ctaLabel: action,
      Icon: CheckIcon,
      position: 'BOTTOM_CENTER',
      enterAnimationType: 'FADE',
      exitAnimationType: 'FADE',
    },
    'from the top to the left, in the middle': {
      type: 'YELLOW',
      message: paragraph,
      position: 'TOP_CENTER',
      slideEnterAnimationPosition: 'TOP',
      slideExitAnimationPosition: 'LEFT',
      duration: 3,
    },
  };
  return (
    <KZNotificationBannerProvider style={styles.page}>
      {Object.entries(banners).map(([label, options]) => (
        <Sample key={label} label={label}>
          <KZButton label="Show" onPress={() => KZNotificationBannerManager.show(options)} />
        </Sample>
      ))}
      <KZText>{pressed}</KZText>
    </KZNotificationBannerProvider>
  );
}

/** As wide as the screen, as the pages are that show banners. */
const styles = StyleSheet.create({ page: { margin: -16, padding: 16 } });
