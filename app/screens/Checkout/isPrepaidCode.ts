/** Such a code stands for a month paid ahead, and stays with the order that it was issued for. */
export const isPrepaidCode = (code = '') => code.startsWith('UPS-');
