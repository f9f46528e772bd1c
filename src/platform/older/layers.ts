/**
 * Before Chromium 99, browsers leave out all styles that come in layers. Without their names the order is the same, as each
 * stands after the one before.
 */
if (!('CSSLayerBlockRule' in window)) {
  for (const element of document.querySelectorAll<HTMLLinkElement | HTMLStyleElement>('link[rel=stylesheet], style')) {
    const css = 'href' in element ? read(element.href) : element.textContent;
    if (!css.includes('@layer')) continue;
    // The first stays: pages that need it, too, would load it again.
    element.after(Object.assign(document.createElement('style'), { textContent: unwrap(css) }));
  }
}

/** The app starts only with its styles. If they have got lost, the page starts anew: see index.html. */
function read(address: string) {
  const request = new XMLHttpRequest();
  request.open('GET', address, false);
  request.setRequestHeader('accept', 'text/css');
  try {
    request.send();
  } catch {}
  return request.responseText;
}

function unwrap(css: string) {
  let plain = '';
  let at = 0;
  for (const { index, 0: start } of css.matchAll(/@layer [^{;]*[{;]/g)) {
    plain += css.slice(at, index);
    at = index + start.length;
    if (start.endsWith(';')) continue;
    let end = at;
    for (let open = 1; open; end++) open += css[end] === '{' ? 1 : css[end] === '}' ? -1 : 0;
    plain += css.slice(at, end - 1);
    at = end;
  }
  return plain + css.slice(at);
}

export {};
