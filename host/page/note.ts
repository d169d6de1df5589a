import { linkToList } from './links';

/** What the phone says while it shows no view. Views cover it as soon as there is something in them. */
export function createNote() {
  const element = document.querySelector('.note') as HTMLElement;
  element.innerHTML = '<p></p><button></button><a>All screens</a>';
  const [text, button, link] = element.children as unknown as [
    HTMLElement,
    HTMLButtonElement,
    HTMLAnchorElement,
  ];
  link.href = linkToList();

  return {
    show(message: string, action?: { text: string; run: () => void }): void {
      text.textContent = message;
      button.hidden = !action;
      button.textContent = action?.text ?? '';
      button.onclick = action?.run ?? null;
    },
  };
}
