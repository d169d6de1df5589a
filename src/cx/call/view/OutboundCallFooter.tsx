import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { EndCallIcon } from '@/kits/common/pictures/EndCallIcon';
import { MicrophoneIcon } from '@/kits/common/pictures/MicrophoneIcon';
import { MicrophoneOffIcon } from '@/kits/common/pictures/MicrophoneOffIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { SpeakerIcon } from '@/kits/common/pictures/SpeakerIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import type { InAppCall } from '../useInAppCall';
import { CallButton, CallButtonVariant } from './CallButton';

type Ink = 'KZStyleIconInkPrimaryInvert' | 'KZStyleIconInkMuted' | 'KZStyleIconInkAction';

/** The same picture, always in this colour of the theme. */
const inked = (Picture: ComponentType<PictureProps>, ink: Ink) =>
  function InkedPicture({ width, height }: PictureProps) {
    const { KZComponents } = useKZTheme();
    return <Picture width={width} height={height} accentColor={KZComponents[ink]} />;
  };

const EndCall = inked(EndCallIcon, 'KZStyleIconInkPrimaryInvert');
const speaker = {
  off: inked(SpeakerIcon, 'KZStyleIconInkPrimaryInvert'),
  on: inked(SpeakerIcon, 'KZStyleIconInkAction'),
  disabled: inked(SpeakerIcon, 'KZStyleIconInkMuted'),
};
const microphone = {
  on: inked(MicrophoneIcon, 'KZStyleIconInkPrimaryInvert'),
  muted: inked(MicrophoneOffIcon, 'KZStyleIconInkAction'),
  disabled: inked(MicrophoneIcon, 'KZStyleIconInkMuted'),
  mutedAndDisabled: inked(MicrophoneOffIcon, 'KZStyleIconInkMuted'),
};

type OutboundCallFooterProps = Pick<
  InAppCall,
  | 'room'
  | 'isAgentPresent'
  | 'isMicAndSpeakerDisabled'
  | 'onPressExitRoom'
  | 'onPressToggleMute'
  | 'onPressChangeAudioDevice'
>;

/** The controls of the call. */
export function OutboundCallFooter({
  room,
  isAgentPresent,
  isMicAndSpeakerDisabled,
  onPressExitRoom,
  onPressToggleMute,
  onPressChangeAudioDevice,
}: OutboundCallFooterProps) {
  const isMuted = room?.localParticipant.isMute ?? false;
  const isOnSpeaker = room?.audioDevice === 'SPEAKER';
  const microphoneState = isMicAndSpeakerDisabled
    ? isMuted
      ? 'mutedAndDisabled'
      : 'disabled'
    : isMuted
      ? 'muted'
      : 'on';

  return (
    <>
      <View testID="frame-outbound-call-footer" style={styles.states}>
        {isMuted && (
          <StateLine
            Icon={MicrophoneOffIcon}
            text={getText('cx_helpcenter_outbound_call_mute_on')}
            name="muted-indicator"
          />
        )}
        {isOnSpeaker && (
          <StateLine
            Icon={SpeakerIcon}
            text={getText('cx_helpcenter_outbound_call_speaker_on')}
            name="speaker-indicator"
          />
        )}
      </View>
      <View
        testID="frame-outbound-call-buttons"
        style={[styles.buttons, { width: ZNKUtil.getScreenWidth() }]}
      >
        <CallButton
          label={getText('cx_helpcenter_outbound_call_end_call_button')}
          variant={CallButtonVariant.Destructive}
          TrailingIcon={EndCall}
          onPress={onPressExitRoom}
          testID="end-footer"
        />
        <CallButton
          label={getText('cx_helpcenter_outbound_call_speaker_button')}
          TrailingIcon={speaker[isMicAndSpeakerDisabled ? 'disabled' : isOnSpeaker ? 'on' : 'off']}
          active={isOnSpeaker}
          disabled={isMicAndSpeakerDisabled}
          onPress={onPressChangeAudioDevice}
          testID="speaker-footer"
        />
        {isAgentPresent && (
          <CallButton
            label={getText('cx_helpcenter_outbound_call_mute_button')}
            TrailingIcon={microphone[microphoneState]}
            active={isMuted}
            disabled={isMicAndSpeakerDisabled}
            onPress={onPressToggleMute}
            testID="mute-footer"
          />
        )}
      </View>
    </>
  );
}

interface StateLineProps {
  Icon: ComponentType<PictureProps>;
  text: string;
  name: string;
}

function StateLine({ Icon, text, name }: StateLineProps) {
  const { KZComponents } = useKZTheme();
  return (
    <View testID={`frame-outbound-call-${name}`} style={styles.state}>
      <Icon
        width={KZSize.lg}
        height={KZSize.lg}
        accentColor={KZComponents.KZStyleIconInkPrimaryInvert}
      />
      <KZText
        variant="uiSmall"
        ink="KZStyleTextInkSecondaryOncolorbgInvert"
        testID={`label-outbound-call-${name}`}
      >
        {text}
      </KZText>
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  states: { alignItems: 'center', gap: KZSize.sm },
  state: { flexDirection: 'row', alignItems: 'center', gap: KZSize.xs },
  buttons: { flexDirection: 'row', padding: KZSize.md, gap: KZSize.md },
});
