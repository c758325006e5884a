import {compareReading} from './readingOrder.web';

test('the controls of a row are reached from its last to its first, all others as written', () => {
  document.body.innerHTML = `
    <button>1</button>
    <div data-row><button>4</button><div><button>2</button><button>3</button></div></div>
    <button>5</button>`;
  const controls = Array.from(document.querySelectorAll('button')).sort(compareReading);
  expect(controls.map(control => control.textContent)).toEqual(['1', '2', '3', '4', '5']);
});
