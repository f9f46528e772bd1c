import { PKCS1_KEM, type PublicKey } from 'micro-rsa-dsa-dh/rsa.js';
import { untilDone } from '../core/untilDone';
import { readAsset } from '../platform/readAsset';
import { readPublicKey } from './readPublicKey';

/** How much of the text one block takes, whatever the key's size. */
const chunk = 117;

/** Encrypts calls with the server's public key. */
export class RequestCipher {
  static encrypter: PublicKey | null = null;

  static readonly init = untilDone('request cipher', async () => {
    RequestCipher.encrypter = readPublicKey(await readAsset('rsa_public_key.pem'));
  });

  /** Gives the cipher text in Base64. */
  static longEncrypt(text: string) {
    if (!RequestCipher.encrypter) {
      // This call fails, but the next one finds the key.
      void RequestCipher.init();
      throw new Error('The public key is not loaded');
    }
    const bytes = new TextEncoder().encode(text);
    let output = '';
    for (let start = 0; start < bytes.length; start += chunk) {
      const block = PKCS1_KEM.encrypt(RequestCipher.encrypter, bytes.subarray(start, start + chunk));
      output += String.fromCharCode(...block);
    }
    return btoa(output);
  }
}
