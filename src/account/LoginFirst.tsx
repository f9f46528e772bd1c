import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { EmptyView } from '../kit/state/EmptyView';
import { User } from './User';

interface Props {
  text?: string;
  children: ReactNode;
}

/** Content that only makes sense for whoever is logged in. Guests are led to the login, and it asks nothing for them. */
export const LoginFirst = observer(({ text = '请登录后查看', children }: Props) =>
  User.isLogin ? children : <EmptyView text={text} buttonText="去登录" onTap={() => void User.doLogin()} fill />,
);
