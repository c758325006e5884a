/** For a view whose press doesn't end the writing: a browser gives the focus to what is pressed. */
export const leaveFocus = {onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault()};
