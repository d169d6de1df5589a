import type { DateTimeDialogOptions } from '@/platform/dateTimePicker';
import { DateTimeWheels } from './DateTimeWheels';

/** The second of two quick taps on a field would close what the first has opened. */
const DOUBLE_TAP_MS = 300;

/** Android's dialog for a date or a time. It says nothing unless its choice is confirmed. */
export class DateTimeDialog extends HTMLElement {
  options?: DateTimeDialogOptions;
  private opener = document.activeElement as HTMLElement | null;

  connectedCallback(): void {
    const { onPick, display, ...choice } = this.options as DateTimeDialogOptions;
    this.innerHTML = `
      <div role="dialog" aria-modal="true" aria-label="${choice.mode === 'date' ? 'Date' : 'Time'}">
        <footer><button>Cancel</button><button>OK</button></footer>
      </div>`;
    const wheels = Object.assign(new DateTimeWheels(), choice, {
      locale: document.documentElement.lang,
    });
    this.firstElementChild?.prepend(wheels);
    const [cancel, confirm] = this.querySelectorAll('button');
    cancel.onclick = () => this.remove();
    confirm.onclick = () => {
      this.remove();
      onPick(wheels.value);
    };
    const opened = performance.now();
    this.onclick = ({ target, timeStamp }) => {
      if (target === this && timeStamp - opened > DOUBLE_TAP_MS) this.remove();
    };
    this.onkeydown = ({ key }) => key === 'Escape' && this.remove();
    this.coverViews(true);
    confirm.focus();
  }

  disconnectedCallback(): void {
    this.coverViews(false);
    this.opener?.focus();
  }

  private coverViews(isCovered: boolean): void {
    for (const view of document.querySelectorAll<HTMLElement>('.view')) view.inert = isCovered;
  }
}

customElements.define('date-time-dialog', DateTimeDialog);
