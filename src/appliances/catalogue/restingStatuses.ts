/** A machine with a door that waits for a program. */
export const READY_FOR_PROGRAM =
  'onOffStatus=1 remoteCtrValid=1 doorStatus=0 machMode=1 prPhase=0 prCode=0 prPosition=0 remainingTimeMM=0 delayTime=0';
