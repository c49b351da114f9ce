// The keyboard of an iPhone covers the page; that of other phones makes it smaller. Here the page ends above it, too.
export function follow_keyboard() {
  const view = window.visualViewport;
  view?.addEventListener('resize', () => {
    const is_covered = view.scale === 1 && innerHeight - view.height > 100;
    document.body.style.height = is_covered ? `${view.height}px` : '';
    if (is_covered) scrollTo(0, 0); // the phone has moved the field into view
  });
}
