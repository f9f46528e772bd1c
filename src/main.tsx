import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { followBackKey } from './core/followBackKey';
import { PageStack } from './core/PageStack';
import { PageStackView } from './core/PageStackView';

const stack = new PageStack({});
followBackKey(stack);
createRoot(document.getElementById('app')!).render(createElement(PageStackView, { stack }));
