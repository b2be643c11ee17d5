import { mapApplianceAttributes, type ApplianceModel } from '@/appliances/model/ApplianceCommands';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { isRecord } from '@/services/model/shape';
import { changeRules } from './changeRules';
import { ParameterMaps, type Info, type Maps } from './ParameterMaps';

export type Changes = Readonly<Record<string, string>>;

/** Applies changes, each with its consequences, to a copy: the maps that were passed in aren't mutated. */
export class UpdateCommandParametersManager extends ParameterMaps {
  private readonly attributes: ModelAttributes;

  static init = ({ applianceModel, ...maps }: Maps & { applianceModel?: ApplianceModel }) =>
    new UpdateCommandParametersManager(maps, applianceModel);

  private constructor(maps: Maps, model: ApplianceModel | undefined) {
    super(maps);
    this.attributes = mapApplianceAttributes(model?.attributes);
  }

  /** `additionalInfo` has an entry per key, or applies to all keys. */
  update(values: Changes, additionalInfo?: Info) {
    for (const [key, value] of Object.entries(values)) {
      const own = additionalInfo?.[key];
      const info = isRecord(own) ? own : additionalInfo;
      const former = this.records[key]?.value;
      this.updateParam(key, value, info);
      this.changeRecord(key, () => ({ isChosen: true }));
      for (const rule of changeRules) rule(this, { key, value, former, info, attributes: this.attributes });
    }
    return this;
  }
}
