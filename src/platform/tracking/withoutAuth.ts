import { isPlain } from '@/platform/isSameContent';

/** Whoever has it can read, change or pay a booking: "auth", "payAuth". */
const SECRET_NAME = /auth$/i;

const LINK_PARAMETER = /(^|[?&])([^?&=#]+)=([^&#]*)/g;

/** The same value without what authorises, at any depth, in JSON texts and links too. */
export function withoutAuth(value: unknown): unknown {
  if (typeof value === 'string') return /auth/i.test(value) ? cleanText(value) : value;
  if (Array.isArray(value)) return value.map(withoutAuth);
  if (!isPlain(value)) return value;
  const members = Object.entries(value).filter(([name]) => !SECRET_NAME.test(name));
  return Object.fromEntries(members.map(([name, inner]) => [name, withoutAuth(inner)]));
}

function cleanText(text: string): string {
  try {
    return JSON.stringify(withoutAuth(JSON.parse(text)));
  } catch {
    return text.replace(LINK_PARAMETER, cleanParameter);
  }
}

function cleanParameter(parameter: string, joint: string, name: string, escaped: string): string {
  if (SECRET_NAME.test(name)) return joint;
  try {
    const value = decodeURIComponent(escaped);
    const cleaned = withoutAuth(value) as string;
    return cleaned === value ? parameter : `${joint}${name}=${encodeURIComponent(cleaned)}`;
  } catch {
    // What nobody can read gives nothing away.
    return parameter;
  }
}
