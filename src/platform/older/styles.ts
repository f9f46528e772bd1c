import styles from './older.css?inline';

document.head.append(Object.assign(document.createElement('style'), { textContent: styles }));
