const RULE = '[data-tray-type="spinner"] > * > * { scroll-snap-align: center !important; }';

/** A browser snaps to the rows themselves, and would bring them to the top of the wheel. */
export const SpinnerSnapRule = () => <style>{RULE}</style>;
