// The client's rules stand beside its drawing, whose packages ask for the browser as soon as they load.
globalThis.navigator ??= { userAgent: '' } as Navigator;
