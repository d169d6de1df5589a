import { Illustration } from '@/kits/common/pictures/Illustration';
import { appResources } from '@/kits/znk/theme/appResources';

const { uiLightSecondary } = appResources.color;

/** Two posts, one in front of the other, and a heart. For the dark pages of explore. */
export const PostsPicture = ({ size = 96 }: { size?: number }) => (
  <Illustration
    width={size}
    height={size}
    accentColor={uiLightSecondary}
    tint="M34 24h40a6 6 0 0 1 6 6v22.5a17 17 0 0 0-24 16.5H34a6 6 0 0 1-6-6V30a6 6 0 0 1 6-6z"
    lines={[backPost, frontPost, mountains, heart]}
  />
);

const backPost = 'M20 58h-3a6 6 0 0 1-6-6V17a6 6 0 0 1 6-6h33a6 6 0 0 1 6 6v2';
const frontPost = 'M56.5 64H29a6 6 0 0 1-6-6V25a6 6 0 0 1 6-6h40a6 6 0 0 1 6 6v26.1';
const mountains = 'M23 54l13-14 9 9 7-7 10 10M60 31.5a3.5 3.5 0 1 1-.1 0';
const heart = 'M73 73.5l-5.4-5.3a3.5 3.5 0 0 1 5-5l.4.5.4-.5a3.5 3.5 0 0 1 5 5z';
