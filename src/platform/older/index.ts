/**
 * What the app uses and some browsers lack: web views before Chromium 116, and Safari. Phones in China often keep the web view
 * that they came with. Only these browsers fetch this, before the app starts; the rest of it knows nothing of them.
 */
import './styles';
import './anchors';
import './language';
import './elements';
import './choosers';
import './frameTouches';
import './keyboard';
import './layers';
import './navigation';
import './preloads';
import './scrolls';
