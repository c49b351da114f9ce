/** What the reports to the server tell of the browser and its window. */
export const browser_facts = () => ({
  nav_appName: navigator.appName,
  nav_product: navigator.product,
  nav_appVersion: navigator.appVersion,
  nav_userAgent: navigator.userAgent,
  nav_platform: navigator.platform,
  browserLang: navigator.language,
  innerWidth: window.innerWidth,
  innerHeight: window.innerHeight,
  outerWidth: window.outerWidth,
  outerHeight: window.outerHeight,
});
