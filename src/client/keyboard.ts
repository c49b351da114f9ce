// On iPhones the keyboard covers the page. This makes the page end above the keyboard, as on other phones, where the
// keyboard itself makes the page smaller.
export function follow_keyboard() {
  const view = window.visualViewport;
  view?.addEventListener('resize', () => {
    const is_covered = view.scale === 1 && innerHeight - view.height > 100;
    document.body.style.height = is_covered ? `${view.height}px` : '';
    if (is_covered) scrollTo(0, 0); // undoes the phone's scrolling to the input field
  });
}
