import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ProfileCardPropsType } from '../ProfileCard';

const { color } = appResources;

type EntryIcons = Pick<ProfileCardPropsType, 'leftIcon' | 'rightIcon'>;

/** On the card of a person who is entered already. */
export const filledEntryIcons: EntryIcons = {
  rightIcon: <DoneIcon accentColor={color.uiGreenSecondary} />,
};

/** On the card of a person who is still to be entered. */
export const emptyEntryIcons: EntryIcons = {
  leftIcon: <PersonIcon accentColor={color.uiLightSecondary} />,
  rightIcon: <PlusIcon accentColor={color.uiBlueSecondary} />,
};
