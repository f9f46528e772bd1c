interface Notice {
  title?: string;
  body?: string;
}

/** Shows a notification in a browser: the system's own where the user allows it, else a card on top of the window. */
export function showNotice({ title = 'Morvane', body = '' }: Notice, onOpen: () => void) {
  try {
    if (globalThis.Notification?.permission === 'granted') {
      const notification = new Notification(title, { body, icon: '/assets/image/logo.png' });
      notification.onclick = () => {
        notification.close();
        window.focus();
        onOpen();
      };
      return;
    }
  } catch {
    // Browsers on phones have the permission but no such notifications.
  }
  showCard(title, body, onOpen);
}

function showCard(title: string, body: string, onOpen: () => void) {
  const card = document.createElement('button');
  card.className =
    'fixed inset-x-0 top-[calc(8px+env(safe-area-inset-top))] z-10 mx-auto flex w-[min(100%-16px,464px)] flex-col gap-2 rounded-12 bg-white px-16 py-12 text-left text-14 text-sub shadow-[0_4px_24px_#0003] transition duration-300 starting:-translate-y-full starting:opacity-0';
  card.append(part('strong', title, 'truncate font-medium text-15 text-ink'), part('span', body, 'line-clamp-2'));
  card.onclick = () => {
    card.remove();
    onOpen();
  };
  document.body.append(card);
  setTimeout(() => card.remove(), 8000);
}

function part(tag: string, text: string, look: string) {
  const element = document.createElement(tag);
  element.textContent = text;
  element.className = look;
  return element;
}
