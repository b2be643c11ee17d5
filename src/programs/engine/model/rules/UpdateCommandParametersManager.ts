import { mapApplianceAttributes, type ApplianceModel } from '@/appliances/model/ApplianceCommands';
import { isRecord } from '../values';
import { changeRules } from './changeRules';
import { ParameterMaps, type Info, type Maps } from './ParameterMaps';

export type Changes = Readonly<Record<string, string>>;

/** Applies changes, each with all that follows from it. The maps that it was given stay as they are. */
export class UpdateCommandParametersManager extends ParameterMaps {
  private readonly attributes: Readonly<Record<string, string>>;

  static init = ({ applianceModel, ...maps }: Maps & { applianceModel?: ApplianceModel }) =>
    new UpdateCommandParametersManager(maps, applianceModel);

  private constructor(maps: Maps, model: ApplianceModel | undefined) {
    super(maps);
    this.attributes = mapApplianceAttributes(model?.attributes);
  }

  /** `additionalInfo` holds an entry for each key, or is meant for all of them. */
  update(values: Changes, additionalInfo?: Info) {
    for (const [key, value] of Object.entries(values)) {
      const own = additionalInfo?.[key];
      const info = isRecord(own) ? own : additionalInfo;
      this.updateParam(key, value, info);
      for (const rule of changeRules) rule(this, { key, value, info, attributes: this.attributes });
    }
    return this;
  }
}
