/*
 * Accepts exactly one file in a request; none or several get 400.
 */
import { sample } from '@host/sample';

interface Upload {
  answer: { status: string; fileId: string };
}

export default sample<Upload>(({ files, times }) =>
  files.length === 1 ? { status: 'SUCCESS', fileId: `notice-${times + 1}` } : 400,
);
