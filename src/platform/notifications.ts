import { phone } from './phone';

const permission = () => globalThis.Notification?.permission;

/** Whether the app may show notifications, and the way to change that. */
export const notifications = {
  allowed: async () => (phone ? phone.mayNotify() : permission() === 'granted'),

  /** Opens the app's page in the system settings, and tells whether it could. A browser can ask the user, but once only. */
  openSettings() {
    if (phone) {
      void phone.openSettings();
      return true;
    }
    if (permission() !== 'default') return false;
    void Notification.requestPermission();
    return true;
  },
};
