/** How many digits the codes in the maker's e-mails have. The maker hasn't stated it. */
export const CODE_LENGTH = 6;
