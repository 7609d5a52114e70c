/*
 * Declares the patient screens of this module: the params that each route takes and how each is
 * loaded. The route types are added to the engine's own, so that navigation calls are checked
 * against them.
 */
import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { CreateProfileType, MODULE_ID } from '../constants';

/**
 * These names lack the module prefix that callers use, as in 'module-curavo-Edit Profile'. Params
 * that include undefined may be left out when navigating.
 */
interface PatientRoutes {
  'My Curavo Profiles': { previousPageName?: string; canDisplayGetStartedModal?: boolean } | undefined;
  'Autolink Query': undefined;
  'Create Profile': { createProfileType: CreateProfileType; ordwinUserDetails?: OrdwinUserDetails };
  'Edit Profile': { patientId: string };
}

/**
 * Merges into the engine's Routes interface by declaration merging, which needs an interface here,
 * not a type alias.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PatientRoutes> {}
}

/**
 * Typed over PatientRoutes, so the rows are checked against the declared routes. Each import sits
 * inside a function, so a screen's code is loaded on demand and not with this table.
 */
export const screens: ScreenRows<PatientRoutes> = {
  'My Curavo Profiles': {
    component: lazyScreen(async () => (await import('./list/CuravoProfiles')).CuravoProfiles),
    fromOutside: true,
    options: { title: 'My Curavo Profiles' },
  },
  'Autolink Query': {
    component: lazyScreen(async () => (await import('./create/AutolinkQuery')).AutolinkQuery),
    fromOutside: true,
    options: { title: 'Autolink Query' },
    isForm: true,
  },
  'Create Profile': {
    component: lazyScreen(async () => (await import('./create/CreateProfile')).CreateProfile),
    fromOutside: false,
    options: { title: 'Create Profile' },
    isForm: true,
  },
  'Edit Profile': {
    component: lazyScreen(async () => (await import('./edit/EditProfile')).EditProfile),
    fromOutside: false,
    options: { title: 'Edit Profile' },
    isForm: true,
  },
};
