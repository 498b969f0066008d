import type { Member } from '@/core/records/member';
import type { OnboardAnswers } from '@/core/records/memberInit';

type System = 'android' | 'ios';

/** Creates an account. A field that is undefined is not sent. */
export type SignUpRequest = {
  first_name: string;
  password?: string;
  last_name: string;
  email: string;
  contact_number: string;
  street: '';
  city: '';
  zip_code: '';
  state: '';
  country: string;
  fcm_token: string;
  affiliate_user_name: string;
  platform: System;
  apple_id?: string;
  sign_up_type: 'email' | 'google' | 'apple';
  is_private_email?: boolean;
  identity_token?: string;
  action: 'sign_up';
  questions?: OnboardAnswers;
};

export type SignInRequest = {
  email: string;
  password?: string;
  fcm_token: string;
  /** "app" marks a sign-in with Google or Apple from the sign-in screens. */
  platform: System | 'app';
  plateform_type?: System;
  sign_up_type: 'email' | 'google' | 'apple';
  action: 'sign_in';
  apple_id?: string;
  identity_token?: string;
  affiliate_user_name?: string;
  questions?: OnboardAnswers;
};

export type MemberCheck = Pick<SignInRequest, 'sign_up_type' | 'email' | 'apple_id'> & {
  action: 'check_member';
};

export type SignInReply = { member_exists?: boolean; token?: string; member?: Member };
