/** A browser's screen reader speaks what comes into such a place, which has to be there before. */
const place = document.createElement('div');
place.setAttribute('aria-live', 'polite');
place.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
document.body.append(place);

export function announce(text: string) {
  const line = document.createElement('p');
  line.textContent = text;
  // A new element each time: the same words again are news, too.
  place.replaceChildren(line);
}
