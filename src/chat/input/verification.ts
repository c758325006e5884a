type Verification = {isUserVerified: boolean; redirectToVerificationPage: () => void};

let readVerification: (() => Verification) | undefined;

/** The accounts stand above the chats: the start hands theirs over. */
export const setVerification = (read: () => Verification) => {
  readVerification = read;
};

/** Pictures and recordings are for verified members; others are led to the verification. */
export const checkVerified = () => {
  const verification = readVerification?.();
  if (!verification?.isUserVerified) verification?.redirectToVerificationPage();
  return verification?.isUserVerified ?? false;
};
