import {makeAutoObservable} from 'mobx';
import type {TLanguageEnum} from '../config/enumerations';
import {isLanguage, type Language} from '../config/languages';

type Member = {userID: number; uuid: string; gender: string};

const nobody: Member = {userID: 0, uuid: '', gender: ''};

/** Who is signed in, and in which language they are spoken to. Everybody may read it; the own profile and the sign-in write it. */
class Session {
  userID = nobody.userID;
  uuid = nobody.uuid;
  gender = nobody.gender;
  accessToken = '';
  language: TLanguageEnum = 'LANG_NOT_SET';
  /** Another one after each end, so that an answer to an earlier session's call can be told. */
  number = 1;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  /** Arabic until a language is chosen. */
  get languageInForce(): Language {
    return isLanguage(this.language) ? this.language : 'AR';
  }

  get isMember() {
    return this.userID > 0;
  }

  get isFemale() {
    return this.gender === 'f';
  }

  setMember({userID, uuid, gender}: Member) {
    this.userID = userID;
    this.uuid = uuid;
    this.gender = gender;
  }

  setAccessToken(value: string) {
    this.accessToken = value;
  }

  setLanguage(value: TLanguageEnum) {
    this.language = value;
  }

  end() {
    this.setMember(nobody);
    this.setAccessToken('');
    this.number++;
  }
}

export const session = new Session();
