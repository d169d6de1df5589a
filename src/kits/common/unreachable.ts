/**
 * The properties of a view that is drawn, but not seen: no key, no click and no screen reader gets into it.
 * `<View {...(isHidden && unreachable)}>`
 */
export const unreachable = { 'aria-hidden': true, inert: true };
