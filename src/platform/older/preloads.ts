const { head } = document;
const append = head.appendChild.bind(head);

// Safari never again asks for a script that got lost while it was preloaded: https://bugs.webkit.org/show_bug.cgi?id=270357
if (!('connection' in navigator)) {
  head.appendChild = node => (node instanceof HTMLLinkElement && node.rel === 'modulepreload' ? node : append(node));
}

export {};
