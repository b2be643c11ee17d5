import type { ComponentType } from 'react';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import type { StoredPet } from '@/screens/home/pets/model/getPetDataFromApiResult';
import { usePetUnderEdit } from './usePetUnderEdit';

/** A page about the open pet. Without one it leads home. */
export const withPet = (Page: ComponentType<{ pet: StoredPet }>): ComponentType =>
  function PageWithPet() {
    const pet = usePetUnderEdit();
    return pet ? <Page pet={pet} /> : <LeadHome />;
  };
