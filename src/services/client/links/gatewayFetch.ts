const TIME_LIMIT = 60_000;

/**
 * Some phones never give up on a dead connection, and one refresh that hangs would hold up every request. All
 * failures of the connection get the text that the account services know.
 */
export const gatewayFetch: typeof fetch = (address, options) =>
  new Promise((resolve, reject) => {
    const fail = () => reject(new Error('Network request failed'));
    const limit = setTimeout(fail, TIME_LIMIT);
    fetch(address, options)
      .then(resolve, fail)
      .finally(() => clearTimeout(limit));
  });
