export const showSystemAlert = (text: string): void => window.alert(text);
