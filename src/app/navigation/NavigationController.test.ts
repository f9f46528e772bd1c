/*
 * Checks that the first change of tab offers the one-tap login when the phone supports it, and
 * that a second change doesn't offer it again. The shell is built directly, without its page, and
 * the login itself is mocked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { container } from '../../core/Container';
import { wait } from '../../core/wait';
import { oneTapLogin } from '../../platform/oneTapLogin';
import { AppConfig } from '../../resources/AppConfig';
import { initService } from '../initService';
import { NavigationController } from './NavigationController';

beforeEach(() => {
  answerInProcess();
  initService();
  vi.spyOn(AppConfig.current, 'showsTab').mockImplementation(index => index !== 1);
});

test.each([
  [true, 1],
  [false, 0],
])(
  'the first change of tab offers the login of the phone, also where the server hides the matches: %s',
  async (available, times) => {
    vi.spyOn(oneTapLogin, 'available', 'get').mockReturnValue(available);
    const login = vi.spyOn(container.find('OneTapLoginService'), 'login').mockResolvedValue();
    const shell = new NavigationController();
    shell.onTapIndex(1);
    // Outlasts the 300 ms that the offer waits on index 1.
    await wait(400);
    shell.onTapIndex(2);
    expect(login).toHaveBeenCalledTimes(times);
  },
);
