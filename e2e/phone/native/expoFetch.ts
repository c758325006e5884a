import type {Application} from '../Application';
import {SharedObject} from '../expoRuntime';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';

type Options = {method: string; headers: [string, string][]};

/** The native half of Expo's `fetch`: ExpoFetchModule.kt and ExpoFetchModule.swift. */
export const expoFetch = ({engine, refusal}: Application, phone: Phone): NativeModule => {
  const {realm} = engine;

  class NativeResponse extends SharedObject {
    reply?: Response;
    body = new Uint8Array();

    get _rawHeaders() {
      return [...(this.reply?.headers ?? [])];
    }
    get status() {
      return this.reply?.status ?? -1;
    }
    get statusText() {
      return this.reply?.statusText ?? '';
    }
    get url() {
      return this.reply?.url ?? '';
    }
    get redirected() {
      return false;
    }
    get bodyUsed() {
      return false;
    }
    async startStreaming() {
      return new realm.Uint8Array(this.body);
    }
    async arrayBuffer() {
      return new realm.Uint8Array(this.body).buffer;
    }
    async text() {
      return new TextDecoder().decode(this.body);
    }
  }

  class NativeRequest extends SharedObject {
    private end = new AbortController();

    constructor(private response: NativeResponse) {
      super();
    }
    async start(url: string, {method, headers}: Options, body?: Uint8Array) {
      try {
        // There is nobody else on the internet.
        if (!phone.isConnected || !url.startsWith(phone.server.address)) throw new Error(`No answer from ${url}`);
        const reply = await fetch(url, {method, headers, body: body && new Uint8Array(body), signal: this.end.signal});
        this.response.body = new Uint8Array(await reply.arrayBuffer());
        this.response.reply = reply;
        return this.response;
      } catch (error) {
        throw refusal('ERR_FETCH', String(error));
      }
    }
    cancel() {
      this.end.abort();
    }
  }
  return {NativeRequest, NativeResponse};
};
