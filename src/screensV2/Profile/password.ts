/** What is wrong with a new password, in the words of the alert. Blanks are part of it. */
export function mistakeInPasswords(password: string, confirmation: string) {
  if (!password) return 'Please enter new password';
  if (!confirmation) return 'Please re type new password';
  if (password.length < 5) return 'Password must be at least 5 character long';
  return password === confirmation ? undefined : "Your passwords don't match";
}

const known: Partial<Record<string, string>> = {
  'Old password not match': 'Incorrect old password!',
  'old_password length must be at least 5 characters long': 'Incorrect old password!',
  'password length must be at least 5 characters long': 'Password length must be at least 5 characters long',
};

/** The server's refusal, as a member understands it. */
export const wordsFor = (message: string) => known[message] ?? message;
