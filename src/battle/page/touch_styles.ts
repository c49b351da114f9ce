// On a touch screen the last control touched would keep its hover style.

/** Turns the hover rules of the page's style sheets into rules for links. */
export function drop_hover_styles() {
  for (const sheet of document.styleSheets) {
    for (const rule of readable_rules(sheet)) {
      if (rule instanceof CSSStyleRule && rule.selectorText.includes(':hover')) {
        rule.selectorText = rule.selectorText.replace(':hover', ':link');
      }
    }
  }
}

/** The browser hides the rules of another site's sheet. */
function readable_rules(sheet: CSSStyleSheet): Iterable<CSSRule> {
  try {
    return sheet.cssRules;
  } catch {
    return [];
  }
}
