import { type Answers, refuse } from '../world/Call.ts';
import { uploadsOf } from './Uploads.ts';

export const uploadPath = '/resource/rse-img-do/uploads';

export const uploads: Answers = {
  [uploadPath](params, { me, now, world }) {
    const path = params.text('path');
    const files = params.files('files');
    if (files.some(({ type }) => !/^image\/(png|jpeg|webp|gif)$/.test(type))) refuse('请选择图片');
    return files.map(file => {
      const id = uploadsOf(world).add(file);
      const createTime = new Date(now).toISOString();
      return { createTime, creater: me.id, id, name: file.name, path, type: file.type, url: `/uploads/${id}` };
    });
  },
};
