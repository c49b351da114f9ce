// Removes hover styles on touch screens, where the control that was touched last would keep its own.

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

/** Returns the rules of a style sheet, or none for a sheet from another site, whose rules the browser hides. */
function readable_rules(sheet: CSSStyleSheet): Iterable<CSSRule> {
  try {
    return sheet.cssRules;
  } catch {
    return [];
  }
}
