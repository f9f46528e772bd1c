import styles from './older.css?inline';

// After those of the app, which they change.
document.body.append(Object.assign(document.createElement('style'), { textContent: styles }));
