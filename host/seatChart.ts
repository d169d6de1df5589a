/**
 * Stands in for the script of the outside seat-chart service, in the frame that the seat picker gives it. It has to
 * stay without imports: the frame's page runs it as a plain script.
 */
(() => {
  interface Seat {
    id: string;
    selected: boolean;
    category: string;
    labels: { section: string; parent: string; own: string };
    chart: { holdToken: string };
    isSelectable: () => boolean;
  }

  interface Configuration {
    divId: string;
    event: string;
    numberOfPlacesToSelect?: number;
    availableCategories: string[];
    selectBestAvailable: { number: number };
    objectColor: (seat: Seat, defaultColor: string) => string;
    objectLabel: (seat: Seat) => string;
    onBestAvailableSelectionFailed: () => void;
    onChartRendered: (chart: object) => void;
    onChartRenderingFailed: (chart: object) => void;
    onObjectSelected: (seat: Seat) => void;
    onObjectDeselected: (seat: Seat) => void;
  }

  const sections = [
    { name: 'Front', rows: 'AB', price: 'VIP' },
    { name: 'Stalls', rows: 'CDEF', price: 'Stalls' },
    { name: 'Balcony', rows: 'GH', price: 'Balcony' },
  ];
  const SEATS_IN_A_ROW = 10;

  const script = document.currentScript as HTMLScriptElement;
  const isFirstTry = new URL(script.src).searchParams.get('try') === '1';

  class SeatingChart {
    private readonly holdToken = `hold-${Math.random().toString(36).slice(2, 10)}`;
    private readonly seats: Seat[];

    constructor(private readonly configuration: Configuration) {
      const { availableCategories } = configuration;
      const isOpen = (category: string) =>
        availableCategories.length === 0 || availableCategories.includes(category);
      this.seats = sections.flatMap(({ name, rows, price }) =>
        Array.from(rows).flatMap((row) =>
          Array.from({ length: SEATS_IN_A_ROW }, (_, index) => {
            // Some are taken, and always the same ones.
            const isTaken = (row.charCodeAt(0) * 7 + index * 5) % 4 === 0;
            return {
              id: `${name}-${row}-${index + 1}`,
              selected: false,
              category: price,
              labels: { section: name, parent: row, own: String(index + 1) },
              chart: { holdToken: this.holdToken },
              isSelectable: () => !isTaken && isOpen(price),
            };
          }),
        ),
      );
    }

    render(): void {
      const { event } = this.configuration;
      if (event === 'late-chart' && isFirstTry) return;
      setTimeout(() => {
        if (event === 'sold-out') this.configuration.onChartRenderingFailed(this);
        else this.draw();
      }, 600);
    }

    destroy(): void {
      document.getElementById(this.configuration.divId)?.remove();
    }

    zoomToSelectedObjects(): void {}

    private draw(): void {
      const { divId, selectBestAvailable, onChartRendered } = this.configuration;
      const place = document.getElementById(divId) as HTMLElement;
      document.documentElement.style.cssText = 'height: 100%; font: 12px sans-serif';
      place.style.cssText =
        'position: fixed; inset: 0; overflow: auto; display: grid; align-content: center; gap: 4px; padding: 8px';
      for (const { name, rows } of sections) {
        const title = document.createElement('div');
        title.textContent = name;
        title.style.cssText = 'margin-top: 6px; text-align: center; color: #687176';
        place.append(title, ...Array.from(rows, (row) => this.drawRow(name, row)));
      }
      onChartRendered(this);

      const best = this.seats.filter((seat) => seat.isSelectable());
      if (best.length < selectBestAvailable.number) {
        this.configuration.onBestAvailableSelectionFailed();
      } else {
        for (const seat of best.slice(0, selectBestAvailable.number)) this.toggle(seat);
      }
    }

    private drawRow(section: string, row: string): HTMLElement {
      const line = document.createElement('div');
      line.style.cssText = 'display: flex; justify-content: center; gap: 4px';
      for (const seat of this.seats) {
        if (seat.labels.section !== section || seat.labels.parent !== row) continue;
        const button = document.createElement('button');
        button.id = seat.id;
        button.textContent = this.configuration.objectLabel(seat);
        button.ariaLabel = `Row ${row}, seat ${seat.labels.own}`;
        button.disabled = !seat.isSelectable();
        button.onclick = () => this.toggle(seat);
        line.append(button);
        this.paint(seat, button);
      }
      return line;
    }

    private paint({ selected, ...seat }: Seat, button: HTMLElement): void {
      const color = this.configuration.objectColor({ selected, ...seat }, '#CDD0D1');
      button.ariaPressed = String(selected);
      button.style.cssText = `width: min(28px, 8vw); height: min(28px, 8vw); padding: 0; border-radius: 50%; border: 3px solid ${color};
        background: ${selected ? '#FFFFFF' : color}; color: ${selected ? color : '#FFFFFF'}`;
    }

    private toggle(seat: Seat): void {
      const { numberOfPlacesToSelect = Number.POSITIVE_INFINITY } = this.configuration;
      const picked = this.seats.filter(({ selected }) => selected).length;
      if (!seat.selected && picked >= numberOfPlacesToSelect) return;
      seat.selected = !seat.selected;
      this.paint(seat, document.getElementById(seat.id) as HTMLElement);
      if (seat.selected) this.configuration.onObjectSelected(seat);
      else this.configuration.onObjectDeselected(seat);
    }
  }

  Object.assign(window, { seatsio: { SeatingChart } });
})();
