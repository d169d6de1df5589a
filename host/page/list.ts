import type { Opening } from '../areas/Area';
import { areas } from '../areas/index';
import { linkTo } from './links';

/** Everything that the application can open. */
export function createList(): HTMLElement {
  const list = document.createElement('main');
  list.className = 'list';
  list.innerHTML = '<h1>Quorvanta screens</h1><p>Choose what the app opens.</p>';
  for (const [title, openings] of areas.flatMap((area) => Object.entries(area.openings ?? {}))) {
    const heading = document.createElement('h2');
    heading.textContent = title;
    const group = document.createElement('nav');
    group.append(...openings.map(entryFor));
    list.append(heading, group);
  }
  return list;
}

function entryFor(opening: Opening): HTMLElement {
  const entry = document.createElement('a');
  entry.href = linkTo(opening);
  entry.textContent = opening.title;
  return entry;
}
