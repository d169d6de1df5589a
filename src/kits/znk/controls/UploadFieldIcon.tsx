import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { ErrorIcon } from '@/kits/common/pictures/ErrorIcon';
import { R } from '../theme/R';

interface UploadFieldIconProps {
  status?: 'done' | 'error';
  size?: string;
}

export function UploadFieldIcon({ status, size }: UploadFieldIconProps) {
  const length = size === 'medium' ? 16 : 12;
  const square = { width: length, height: length };
  if (status === 'error') return <ErrorIcon {...square} accentColor={R.color.uiRedPrimary} />;
  if (status === 'done') return <DoneIcon {...square} accentColor={R.color.uiGreenPrimary} />;
  return null;
}
