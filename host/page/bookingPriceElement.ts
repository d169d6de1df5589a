/**
 * Draws a booking's prices as rows, title on the left and amount on the right, and replaces them
 * all whenever `data` is set; without prices the element ends up empty.
 */
interface BookingPrice {
  itinerary?: { price?: { title: string; amount: string }[] };
}

/** What a booking has cost, as the application draws it inside the screens. */
class BookingPriceElement extends HTMLElement {
  set data({ itinerary }: BookingPrice) {
    this.style.cssText = 'display: block; padding: 8px 16px; background: #fff';
    const rows = itinerary?.price?.map(({ title, amount }) => {
      const row = document.createElement('p');
      row.style.cssText = 'display: flex; justify-content: space-between; gap: 16px; margin: 8px 0';
      row.innerHTML = '<span></span><b></b>';
      // Set as text, so angle brackets in a title show as written.
      row.children[0].textContent = title;
      row.children[1].textContent = amount;
      return row;
    });
    this.replaceChildren(...(rows ?? []));
  }
}

customElements.define('booking-detail-price', BookingPriceElement);
