/**
 * Draws a node as a note or as a field, whichever the type in its data says. The element keeps no
 * value as its own truth: typing and scanning go out as a `change` event, and whoever listens is
 * expected to set `data` again with the new value.
 */
interface ElementData {
  label?: string;
  placeholder?: string;
  /** What a scan of the traveller's document would put into the field. */
  scannedValue?: string;
  title?: string;
  text?: string;
  value?: string;
  errorMessage?: string;
  type?: string;
}

/** What the application draws for the nodes of a description that are left to it. */
class VintrelElement extends HTMLElement {
  set data(data: ElementData) {
    if (data.type === 'FIELD') this.showField(data);
    else this.showNote(data);
  }

  showNote({ title = '', text = '' }: ElementData): void {
    this.innerHTML = '<h2></h2><p></p>';
    this.children[0].textContent = title;
    this.children[1].textContent = text;
  }

  showField({
    label = '',
    placeholder = '',
    scannedValue,
    value,
    errorMessage,
  }: ElementData): void {
    // The markup is made once and then updated, so the input keeps its focus while new data
    // arrives at each key.
    if (this.childElementCount === 0) {
      this.innerHTML =
        '<label><span></span><input></label><button>Scan</button><p role="alert"></p>';
    }
    const [field, scan, error] = this.children as unknown as [
      HTMLElement,
      HTMLElement,
      HTMLElement,
    ];
    const input = field.querySelector('input') as HTMLInputElement;
    (field.firstChild as HTMLElement).textContent = label;
    input.placeholder = placeholder;
    // Written when it differs, since setting a value can move the cursor.
    if (input.value !== (value ?? '')) input.value = value ?? '';
    input.oninput = () => this.report(input.value);
    scan.hidden = !scannedValue;
    scan.onclick = () => this.report(scannedValue);
    error.textContent = errorMessage ?? '';
  }

  report(value?: string): void {
    // The value travels on the event itself, which bubbles so that an ancestor can hear it.
    this.dispatchEvent(Object.assign(new Event('change', { bubbles: true }), { value }));
  }
}

customElements.define('vintrel-element', VintrelElement);
