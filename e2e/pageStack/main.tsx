import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { followBackKey } from '../../src/core/followBackKey';
import { PageStack } from '../../src/core/PageStack';
import { PageStackView, usePage } from '../../src/core/PageStackView';

declare global {
  var stack: PageStack;
  /** Changes what the home page shows. */
  var tick: () => void;
}

const ticks = observable.box(0);
globalThis.tick = () => ticks.set(ticks.get() + 1);

const Home = observer(() => {
  console.log('home draws');
  useEffect(() => {
    console.log('home wakes');
    return () => console.log('home sleeps');
  }, []);
  return (
    <div id="home" style={{ height: '100%', overflowY: 'auto' }}>
      <output>{ticks.get()}</output>
      <div style={{ height: 10_000 }} />
    </div>
  );
});

function Detail() {
  const page = usePage<number, string>();
  const [answer, setAnswer] = useState('');
  const ask = async () => {
    const yes = await stack.popup<boolean>('dialog', popup => (
      <button type="button" onClick={() => popup.close(true)}>
        yes
      </button>
    ));
    setAnswer(`answer ${yes}`);
  };
  return (
    <>
      <h1>detail {page.args}</h1>
      <button type="button" onClick={ask}>
        ask
      </button>
      <button type="button" onClick={() => page.close('done')}>
        done
      </button>
      <output>{answer}</output>
    </>
  );
}

const route = (View: () => ReactNode) => ({ load: async () => ({ default: View }) });

globalThis.stack = new PageStack();
stack.routes = {
  '/home': route(Home),
  '/detail': route(Detail),
  '/player': route(() => 'player'),
  '/matches': route(() => 'matches'),
  '/broken': route(() => {
    throw new Error('nothing to draw');
  }),
  '/lost': { load: () => Promise.reject(new Error('no module')) },
};
const onCaughtError = (error: unknown) => console.log(String(error));
createRoot(document.getElementById('app')!, { onCaughtError }).render(<PageStackView stack={stack} />);
void stack.open('/home');
followBackKey(stack, () => console.log('exit'));
