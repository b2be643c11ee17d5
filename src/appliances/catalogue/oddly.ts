import type { ParameterDefinition } from '../model/ApplianceCommands';
import { offerOf } from '../model/offers';
import { readParameter, type Programs } from './programTable';

const MOST_LISTED = 20;

/** The same values as a list, or where these would be too many, as a range without a step. */
function otherwise(definition: ParameterDefinition): ParameterDefinition {
  if (definition.typology !== 'range') return definition;
  const { minimumValue, maximumValue, incrementValue: _step, ...rest } = definition;
  const values = offerOf(definition).map(String);
  return values.length > MOST_LISTED
    ? { ...rest, minimumValue, maximumValue }
    : { ...rest, typology: 'enum', enumValues: values };
}

const delays = ['0', '0*|180|360|540', '180*|360|540'].map(readParameter);

/**
 * The same programs as another maker's software might describe them: lists in place of ranges, ranges without a step,
 * the power as a choice that is off by default, and delays that are fixed or listed.
 */
export const oddly = (programs: Programs): Programs =>
  Object.fromEntries(
    Object.entries(programs).map(([name, program], index) => {
      const { delayTime, ...parameters } = program.parameters ?? {};
      const others = Object.entries(parameters).map(([key, definition]) => [key, definition && otherwise(definition)]);
      const odd = {
        ...Object.fromEntries(others),
        onOffStatus: readParameter('0*|1'),
        ...(delayTime && { delayTime: delays[index % delays.length] }),
      };
      return [name, { ...program, parameters: odd }];
    }),
  );
