const STYLE = `
  dialog {width: 280px; box-sizing: border-box; padding: 24px; border: 1px solid #8a8a8a; border-radius: 12px; text-align: center}
  dialog, dialog * {color-scheme: light; color: #222; font: 16px sans-serif}
  dialog input[hidden] {display: none}
  dialog input:not([hidden]), dialog button {display: block; width: 100%; box-sizing: border-box; margin-top: 12px; padding: 12px; border: 0; border-radius: 8px; background: #e8e8ee}`;

/**
 * Stands where an outside service would show a window of its own: the developer names the account, if one is asked for, and says how the visit ends.
 * A closed window gives an empty answer.
 */
export const askDeveloper = <Answer extends string>(service: string, account: string | undefined, answers: readonly Answer[]) =>
  new Promise<{account: string; answer: Answer | ''}>(resolve => {
    const dialog = Object.assign(document.createElement('dialog'), {ariaLabel: service});
    const form = Object.assign(document.createElement('form'), {method: 'dialog'});
    const field = Object.assign(document.createElement('input'), {
      value: account ?? '',
      hidden: account === undefined,
      ariaLabel: 'Account',
    });
    const buttons = answers.map(answer => Object.assign(document.createElement('button'), {value: answer, textContent: answer}));
    form.append(service, field, ...buttons);
    dialog.append(Object.assign(document.createElement('style'), {textContent: STYLE}), form);
    dialog.onclose = () => {
      dialog.remove();
      resolve({account: field.value, answer: dialog.returnValue as Answer | ''});
    };
    document.body.append(dialog);
    dialog.showModal();
  });
