import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { giveUp } from '../scripts/run.js';
import { readPublicKey } from '../src/server/readPublicKey.ts';

const key = 'assets/file/rsa_public_key.pem';

/** What the operator of a server names, and what a release is like without it. */
export const wishes = {
  VITE_WEB_HOSTS: 'your own web pages don’t learn who is logged in',
  VITE_AGREEMENT_URL: 'the agreements are looked for on the host of the API',
  VITE_SITE_URL: 'what users share leads to the host of the API',
  VITE_SERVICE_QQ: '客服中心 shows no QQ number until your server names one',
  VITE_SERVICE_WECHAT: '客服中心 shows no WeChat account until your server names one',
  VITE_SERVICE_CHAT_URL: 'nobody can chat with the customer service',
  VITE_SERVICE_CHAT_COMPANY: 'WeChat doesn’t know whose customer service that is',
  VITE_WECHAT_APP_ID: 'nobody can log in with WeChat',
  VITE_QQ_APP_ID: 'nobody can log in with QQ',
  VITE_WEIBO_APP_KEY: 'nobody can log in with Weibo',
  VITE_UNIVERSAL_LINK: 'the social apps don’t find the way back',
};

type Settings = Readonly<Record<string, string>>;

const isHost = (name: string) => URL.canParse(`https://${name}`) && new URL(`https://${name}`).host === name;

/** Why a build with these settings could make no call at all, or would pass over one of them in silence. */
export function findObstacle(settings: Settings, publicFolder: string) {
  for (const [name, address] of Object.entries(settings)) {
    if (/^VITE_.*_(URL|LINK)$/.test(name) && address && !(/^https?:\/\//.test(address) && URL.canParse(address))) {
      return `${name} must be a web address such as https://www.example.com/, and not "${address}".`;
    }
  }
  const wrong = settings.VITE_WEB_HOSTS?.split(',').find(host => !isHost(host.trim()));
  if (wrong) return `VITE_WEB_HOSTS must name hosts such as www.example.com, and not "${wrong}".`;
  try {
    readPublicKey(readFileSync(join(publicFolder, key), 'utf8'));
    return null;
  } catch (error) {
    return `The app encrypts its calls with the public key of your server. It must lie at public/${key}: ${error}`;
  }
}

/** Sees to it that a build for a real server has what it needs. */
export function release(): Plugin {
  return {
    name: 'release',
    apply: 'build',
    configResolved({ env, publicDir, logger }) {
      if (!env.VITE_API_URL) return;
      const obstacle = findObstacle(env, publicDir);
      if (obstacle) giveUp(obstacle);
      for (const [name, lack] of Object.entries(wishes)) if (!env[name]) logger.warn(`Without ${name}, ${lack}.`);
    },
  };
}
