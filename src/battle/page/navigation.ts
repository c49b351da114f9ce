// Leaving the battle page.
export function getURL(address: string) {
  window.location.href = address;
}
