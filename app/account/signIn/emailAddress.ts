const LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/;
const HOST = /(?:\[(?:\d{1,3}\.){3}\d{1,3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})/;
const ADDRESS = new RegExp(`^${LOCAL_PART.source}@${HOST.source}$`, 'i');

export const isEmailAddress = (text: string) => ADDRESS.test(text);
