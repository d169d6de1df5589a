/** Sets the dash between airline and number when both letters are typed, but not while they are deleted. */
export function formatFlightCode(text: string, held?: string | null): string {
  // Tickets print one between the two.
  const typed = text.replace(/\s/g, '');
  const isLonger = typed.length > (held?.length ?? 0);
  const needsDash = typed.length >= 2 && !typed.includes('-') && isLonger;
  return (needsDash ? `${typed.slice(0, 2)}-${typed.slice(2)}` : typed).toUpperCase();
}
