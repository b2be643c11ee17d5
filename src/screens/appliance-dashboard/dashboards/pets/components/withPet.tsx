import type { ComponentType } from 'react';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { usePetUnderEdit } from './usePetUnderEdit';

/** Wraps a page that needs an open pet. Without one it opens the home. */
export const withPet = (Page: ComponentType<{ pet: StoredPet }>): ComponentType =>
  function PageWithPet() {
    const pet = usePetUnderEdit();
    return pet ? <Page key={pet.petId} pet={pet} /> : <LeadHome />;
  };
