/** The height of a row, which page.css has too. */
const ROW = 40;
const REST_MS = 120;

export interface Wheel {
  element: HTMLElement;
  show(rows: string[], chosen: number): void;
}

/** A wheel of a phone's picker. It can be turned, tapped at a row, and moved with the arrow keys. */
export function createWheel(label: string, onTurn: (chosen: number) => void): Wheel {
  let rows: string[] = [];
  let chosen = 0;
  let resting: ReturnType<typeof setTimeout> | undefined;

  const element = document.createElement('div');
  element.className = 'wheel';
  element.tabIndex = 0;
  element.role = 'spinbutton';
  element.ariaLabel = label;

  function turnTo(row: number): void {
    const next = Math.max(0, Math.min(row, rows.length - 1));
    if (next !== chosen) onTurn(next);
  }

  element.onscroll = () => {
    clearTimeout(resting);
    resting = setTimeout(() => {
      // Taken away with its sheet, it stands at its first row.
      if (element.isConnected) turnTo(Math.round(element.scrollTop / ROW));
    }, REST_MS);
  };
  element.onclick = ({ target }) => {
    const row = Array.from(element.children).indexOf(target as Element);
    if (row >= 0) turnTo(row);
  };
  element.onkeydown = (event) => {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (!step) return;
    event.preventDefault();
    turnTo(chosen + step);
  };

  return {
    element,
    show(nextRows, nextChosen) {
      if (nextRows.join() !== rows.join()) {
        rows = nextRows;
        const spans = rows.map((textContent) =>
          Object.assign(document.createElement('span'), { textContent }),
        );
        element.replaceChildren(...spans);
      }
      chosen = nextChosen;
      element.ariaValueNow = `${chosen}`;
      element.ariaValueText = rows[chosen];
      element.scrollTop = chosen * ROW;
    },
  };
}
