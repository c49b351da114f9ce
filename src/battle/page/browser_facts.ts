/** Returns the data about the browser and its window that reports to the server contain. */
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
